namespace Playhouse.Games.Cars;

/// <summary>A drill that turns in the snow. Everywhere else it wears its cap.</summary>
public sealed class DrillAnimation : Component
{
    /// <summary>The material of the thread, which scrolls along the drill.</summary>
    internal Material _material = null!;
    internal SceneObject mask = null!;
    internal SceneObject drill = null!;

    /// <summary>How far the thread moves on in each frame, in widths and heights of its picture.</summary>
    internal Vector2 offset;

    private static readonly NameId _mainTex = "_MainTex";

    protected override void OnEnable() => EnableOffset();

    protected override void OnFrame()
    {
        if (drill.ActiveInTree)
            _material.SetOffset(_mainTex, _material.GetOffset(_mainTex) + offset);
    }

    public void EnableOffset()
    {
        if (ScenesManager.instance is null or { IsChristmasScene: true })
            SetDrilling(true);
    }

    public void DisableOffset() => SetDrilling(false);

    private void SetDrilling(bool isOn) => (mask.Active, drill.Active) = (!isOn, isOn);
}
