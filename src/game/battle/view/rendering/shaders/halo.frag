// A soft colour on both sides of a line.
uniform vec4 Ink;
varying vec2 vLine;
void main() { float near = 1.0 - abs(vLine.x); gl_FragColor = Ink * near * near; }
