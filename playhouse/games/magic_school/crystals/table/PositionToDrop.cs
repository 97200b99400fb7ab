namespace Playhouse.Games.MagicSchool;

/// <summary>A place for one crystal, in the chest or on the plate.</summary>
public sealed class PositionToDrop : Component
{
    /// <summary>No crystal lies here.</summary>
    internal bool isEmpty = true;

    /// <summary>Of the crystals that belong here; <see cref="DropObjectColor.Universal"/> on the plate.</summary>
    internal DropObjectColor color;

    /// <summary>Of the crystal that lies here. A place in the chest takes it over from the crystal that begins there.</summary>
    internal int layerOrder;

    private bool _startIsEmpty;

    public DropObjectColor PositionColor => color;

    public int LayerOrder => layerOrder;

    public bool IsOnPlate => color == DropObjectColor.Universal;

    protected override void OnWake() => _startIsEmpty = isEmpty;

    protected override void OnEnable() => Signals.Get<ResetTheGameSignal>().AddListener(ResetDropPsition);

    protected override void OnDisable() => Signals.Get<ResetTheGameSignal>().RemoveListener(ResetDropPsition);

    public void ResetDropPsition() => isEmpty = _startIsEmpty;
}
