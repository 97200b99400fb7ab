namespace Playhouse.Gameplay;

/// <summary>
/// Bends the label on its object when it starts, and whenever it is switched on again; a text that is set in between is straight.
/// </summary>
// After those who give the label its words and its size.
[HookOrder(1)]
public sealed class CurvedText : Component
{
    internal Curve vertexCurve = TextWarp.Arch();

    /// <summary>The curve's height in pixels, for each letter of the text.</summary>
    internal float curveScale = 1;

    private Label m_TextComponent = null!;
    private bool _hasStarted;
    private Coroutine? _warp;

    protected override void OnWake() =>
        m_TextComponent = Get<Label>() ?? throw new InvalidOperationException("There is nothing to bend: give the object a Label");

    protected override void OnEnable()
    {
        if (_hasStarted)
            Warp();
    }

    protected override void OnStart()
    {
        _hasStarted = true;
        Warp();
    }

    protected override void OnDisable() => _warp?.Stop();

    private void Warp() => _warp = StartCoroutine(TextWarp.Bend(m_TextComponent, vertexCurve, curveScale));
}
