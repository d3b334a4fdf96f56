// A full-screen quad.
attribute vec3 Position;
varying vec2 vPlace;
void main() {
    gl_Position = vec4(Position, 1.0);
    vPlace = vec2(0.5, -0.5) * Position.xy + 0.5;
}
