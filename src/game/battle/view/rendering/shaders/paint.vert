// Flat colours in a top-down render target.
attribute vec3 Position;
attribute vec4 Color;
uniform mat4 ViewProjection;
varying vec4 vColor;
void main() {
    gl_Position = vec4(Position, 1.0) * ViewProjection;
    vColor = Color;
}
