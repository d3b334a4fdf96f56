// Letters and other pictures that lie on the ground or stand over it.
attribute vec3 Position;
attribute vec4 Color;
attribute vec2 TexCoord;
uniform mat4 ViewProjection;
uniform vec3 Look;                    // relief, opacity, lift over the terrain
varying vec4 vColor;
varying vec2 vLetter;
void main() {
    gl_Position = vec4(Position.x, Position.y * Look.x, Position.z, 1.0) * ViewProjection;
    gl_Position.z -= Look.z * gl_Position.w;
    vColor = Color * Look.y;
    vLetter = TexCoord;
}
