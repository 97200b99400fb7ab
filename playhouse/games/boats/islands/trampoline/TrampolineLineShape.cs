namespace Playhouse.Games.Boats;

/// <summary>Two folds in the cloth, which follow the point that the jumper presses down, and widen as it sinks.</summary>
public sealed class TrampolineLineShape : Component
{
    /// <summary>The pressed point of the cloth.</summary>
    internal Transform _trampolinePoint = null!;
    internal Transform _hoverPoint = null!;
    internal Transform _middlePoint80 = null!;
    internal Transform _middlePoint20 = null!;
    internal LineRenderer _lineRenderer20 = null!;
    internal LineRenderer _lineRenderer80 = null!;

    /// <summary>The share of the pressed point's way that the hover point goes along.</summary>
    internal float _hoverPointOffset = 0.5f;

    // Where the lines' middles are: shares of the way from the hover point to the pressed one.
    internal float _lineRenderer20Offset = 0.35f;
    internal float _lineRenderer80Offset = 0.8f;

    /// <summary>The lower line's width for each unit that the cloth is stretched.</summary>
    internal float _keyValueFactor80 = 0.2f;

    /// <summary>The upper line's width, as a share of the lower one's.</summary>
    internal float _keyValueFactor20 = 0.5f;

    // Units: a cloth that only bears him has no folds, and from some depth on they grow no wider.
    private const float Slack = 0.08f;
    private const float MaxStretch = 1.2f;

    private Vector2 _hoverStart;
    private Vector2 _trampolineStart;
    private Vector2 _middle80Start;
    private Vector2 _middle20Start;

    protected override void OnStart()
    {
        _hoverStart = _hoverPoint.Position;
        _trampolineStart = _trampolinePoint.Position;
        _middle80Start = _middlePoint80.Position;
        _middle20Start = _middlePoint20.Position;
    }

    protected override void OnFrame()
    {
        Vector2 cloth = _trampolinePoint.Position;
        var hover = Calc.Lerp(_hoverStart, cloth, _hoverPointOffset);
        _hoverPoint.SetPositionXY(hover);
        _middlePoint80.SetPositionXY(Calc.Lerp(hover, cloth, _lineRenderer80Offset));
        _middlePoint20.SetPositionXY(Calc.Lerp(hover, cloth, _lineRenderer20Offset));
        var width = _keyValueFactor80 * Calc.Clamp(Vector2.Distance(hover, cloth) - Slack, 0, MaxStretch);
        _lineRenderer80.Width = width;
        _lineRenderer20.Width = width * _keyValueFactor20;
    }

    /// <summary>The lines vanish.</summary>
    public void ResetLines()
    {
        _hoverPoint.SetPositionXY(_hoverStart);
        _trampolinePoint.SetPositionXY(_trampolineStart);
        _middlePoint80.SetPositionXY(_middle80Start);
        _middlePoint20.SetPositionXY(_middle20Start);
        _lineRenderer80.Width = 0;
        _lineRenderer20.Width = 0;
    }
}
