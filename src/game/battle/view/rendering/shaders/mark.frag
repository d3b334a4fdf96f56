// A province in the view mask: lightened, or marked as a possible target.
uniform vec4 Mark;
varying vec4 vColor;
void main() { gl_FragColor = Mark + vColor * 0.0; }
