/*
 * Draws a flat floor with a darker line every 2 units and tints it where the shadow mask is set.
 */
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Gpu;
using Arena.Engine.Drawing;
using System.Numerics;

namespace Arena.Gallery;
internal sealed class TestFloor(ShadowMask mask) : IDrawPass
{
    private readonly ShaderProgram _p = new("floor", """
        layout(location=0) in vec3 p; uniform mat4 uVP; out vec2 g; void main(){ gl_Position=uVP*vec4(p,1.); g=p.xz; }
        """, """
        in vec2 g; out vec4 o; uniform sampler2D uMask; uniform vec4 uC; void main(){ vec2 m=(g-uC.xy)/uC.z+.5; float s=smoothstep(.35,.65,texture(uMask,m).r); vec2 f=abs(fract(g/2.)-.5); vec3 c=vec3(.82,.66,.56)*(max(f.x,f.y)>.485?.85:1.); o=vec4(c*mix(vec3(1.),vec3(.52,.46,.70),s),1.); }
        """);
    /// <summary>
    /// Both windings of the two triangles are listed, so culling hides the floor neither from above
    /// nor from below.
    /// </summary>
    private readonly GpuMesh<Vector3> _m = new([new(-30, 0, -30), new(30, 0, -30), new(30, 0, 30), new(-30, 0, 30)], [0, 2, 1, 0, 3, 2, 0,1,2,0,2,3], new VertexField(3));
    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        // The shader puts the mask's centre at 0.5 of its texture, and points half its width away
        // at 0 or 1.
        _p.Use(); _p.Set("uVP", view.ViewProjection); _p.Set("uMask", 0, mask.Texture); _p.Set("uC", new Vector4(mask.Centre.X, mask.Centre.Y, ShadowMask.Width, 0));
        _m.Draw();
    }
}
