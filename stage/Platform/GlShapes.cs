using Silk.NET.OpenGL;

namespace Stage;

/// <summary>
/// Draws each pixel of a shape once: all of it lies at one depth, nearer than the shapes before, and the depth test lets only
/// what is nearer through.
/// </summary>
internal sealed class GlShapes(GL gl)
{
    private const float Farthest = 1;

    // One step of the coarsest depth buffer there is.
    private const float Step = 1 / 65536f;

    private float _depth;

    public void BeginPass() => _depth = Farthest;

    public void Begin()
    {
        if (_depth == Farthest)
        {
            gl.Disable(EnableCap.ScissorTest);
            gl.Clear(ClearBufferMask.DepthBufferBit);
            gl.Enable(EnableCap.ScissorTest);
        }
        _depth -= Step;
        gl.DepthRange(_depth, _depth);
        gl.Enable(EnableCap.DepthTest);
    }

    public void End() => gl.Disable(EnableCap.DepthTest);
}
