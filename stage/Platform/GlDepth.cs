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
    private int? _layer;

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
        UseAllLayers();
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
    /// All that is drawn next lies at exactly one depth. In perspective, the depths of its corners would differ by their rounding.
    /// </summary>
    /// <param name="layer">Null for things of several layers.</param>
    public void KeepTo(int? layer)
    {
        if (layer == _layer)
            return;
        if (layer == null)
        {
            UseAllLayers();
            return;
        }
        _layer = layer;
        var depth = (_isDeep ? Nearest : Farthest) * (1 - layer.Value / (_layers + 1d));
        gl.DepthRange(depth, depth);
    }

    /// <summary>Of what is drawn next, only what is nearer than all before shows.</summary>
    public void BeginShape()
    {
        gl.DepthFunc(DepthFunction.Less);
        gl.DepthMask(true);
    }

    public void EndShape(Material material)
    {
        gl.DepthFunc(DepthFunction.Lequal);
        gl.DepthMask(false);
        Use(material);
    }

    private void UseAllLayers()
    {
        _layer = null;
        gl.DepthRange(_isDeep ? Nearest : 0, Farthest);
    }
}
