using Silk.NET.OpenGL;

namespace Stage;

/// <summary>
/// Tells which pixels lie behind others: of a shape, which is drawn once wherever its triangles lie over each other, and of all that a
/// camera with depth draws. Other pictures never touch the depth buffer.
/// </summary>
internal sealed class GlDepth(GL gl)
{
    private const float Farthest = 1;

    /// <summary>A camera's things lie between this and the farthest depth, and shapes before them.</summary>
    private const float Nearest = 0.5f;

    // One step of the coarsest depth buffer there is.
    private const float Step = 1 / 65536f;

    private bool _isDeep;
    private bool _isClear;
    private float _shape;

    /// <param name="isDeep">Things hide what lies behind them, see <see cref="Camera.HasDepth"/>.</param>
    public void BeginPass(bool isDeep)
    {
        _isDeep = isDeep;
        _isClear = false;
        _shape = isDeep ? Nearest : Farthest;
        if (!isDeep)
            return;
        Clear();
        BeginThings();
    }

    /// <summary>Things of this material are drawn next.</summary>
    public void Use(Material material)
    {
        if (_isDeep)
            gl.DepthMask(material.WritesDepth);
    }

    /// <summary>All of the shape lies at one depth, nearer than those before, and only what is nearer shows.</summary>
    public void BeginShape()
    {
        if (!_isClear)
            Clear();
        _shape -= Step;
        gl.DepthRange(_shape, _shape);
        gl.Enable(EnableCap.DepthTest);
        if (!_isDeep)
            return;
        gl.DepthFunc(DepthFunction.Less);
        gl.DepthMask(true);
    }

    public void EndShape(Material material)
    {
        if (_isDeep)
        {
            BeginThings();
            Use(material);
        }
        else
        {
            gl.Disable(EnableCap.DepthTest);
        }
    }

    public void EndPass()
    {
        if (!_isDeep)
            return;
        gl.Disable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Less);
        gl.DepthMask(true);
    }

    private void BeginThings()
    {
        gl.DepthRange(Nearest, Farthest);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.Enable(EnableCap.DepthTest);
    }

    private void Clear()
    {
        gl.Disable(EnableCap.ScissorTest);
        gl.Clear(ClearBufferMask.DepthBufferBit);
        gl.Enable(EnableCap.ScissorTest);
        _isClear = true;
    }
}
