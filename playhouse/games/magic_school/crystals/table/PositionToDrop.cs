namespace Playhouse.Games.MagicSchool;

/// <summary>A place for one crystal, in the chest or on the plate.</summary>
public sealed class PositionToDrop : Component
{
    /// <summary>Whether no crystal lies here.</summary>
    internal bool isEmpty = true;

    /// <summary>The color of the crystals that belong here; <see cref="DropObjectColor.Universal"/> on the plate.</summary>
    internal DropObjectColor color;

    /// <summary>The sorting order of the crystal that lies here. In the chest it comes from the crystal that begins there.</summary>
    internal int layerOrder;

    private bool _startIsEmpty;

    public DropObjectColor PositionColor => color;

    public int LayerOrder => layerOrder;

    public bool IsOnPlate => color == DropObjectColor.Universal;

    protected override void OnWake() => _startIsEmpty = isEmpty;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<ResetTheGameSignal>(), ResetDropPsition);

    public void ResetDropPsition() => isEmpty = _startIsEmpty;
}
