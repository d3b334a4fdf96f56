// The nearness to a border.
varying vec2 vLine;
void main() { gl_FragColor = vec4(1.0 - abs(vLine.x)); }
