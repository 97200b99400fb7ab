using Silk.NET.OpenGL;

namespace Stage;

/// <summary>
/// Tells which pixels lie behind others, where nothing needs to be drawn. Usually whatever is drawn later is nearer; only what a camera
/// with depth draws lies where it is.
/// </summary>
internal sealed class GlDepth(GL gl)
{
    private const double Farthest = 1;

    /// <summary>The things of a camera with depth lie between this and the farthest depth, and shapes before them.</summary>
    private const double Nearest = 0.5;

    private bool _isDeep;
    private int _layers;

    /// <summary>From one layer of the picture to the next in clip space, whose whole depth is 2; 0 for a camera with depth.</summary>
    public float LayerDepth { get; private set; }

    /// <summary>What nothing shows through is drawn next.</summary>
    /// <param name="isDeep">Things hide what lies behind them, see <see cref="Camera.HasDepth"/>.</param>
    public void Begin(bool isDeep, int layers)
    {
        (_isDeep, _layers) = (isDeep, layers);
        LayerDepth = isDeep ? 0 : 2f / (layers + 1);
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Lequal);
        UseWholeRange();
        gl.DepthMask(true);
        gl.Disable(EnableCap.ScissorTest);
        gl.Clear(ClearBufferMask.DepthBufferBit);
        gl.Enable(EnableCap.ScissorTest);
    }

    /// <summary>What is drawn next hides nothing, unless its material says so.</summary>
    public void EndSolid() => gl.DepthMask(false);

    /// <summary>Things of this material are drawn next.</summary>
    public void Use(Material material)
    {
        if (_isDeep)
            gl.DepthMask(material.WritesDepth);
    }

    /// <summary>
    /// All of the shape lies at one depth, nearer than the layers before it, and only what is nearer shows. In perspective, the depths
    /// of its corners differ by their rounding, so they don't count.
    /// </summary>
    public void BeginShape(int layer)
    {
        var depth = (_isDeep ? Nearest : Farthest) * (1 - layer / (_layers + 1d));
        gl.DepthRange(depth, depth);
        gl.DepthFunc(DepthFunction.Less);
        gl.DepthMask(true);
    }

    public void EndShape(Material material)
    {
        UseWholeRange();
        gl.DepthFunc(DepthFunction.Lequal);
        gl.DepthMask(false);
        Use(material);
    }

    private void UseWholeRange() => gl.DepthRange(_isDeep ? Nearest : 0, Farthest);
}
