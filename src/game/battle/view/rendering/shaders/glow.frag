// The glow along a border: 1 on the line, 0 at the ribbon's edge.
varying vec2 vLine;
void main() { gl_FragColor = vec4(1.0 - abs(vLine.x)); }
