namespace Playhouse.Games.ColoringBook;

/// <summary>Slides the panels away and back with what the chosen tool needs on them.</summary>
internal sealed class ScrollBarSelect : Component
{
    /// <summary>Strips, of which only those for the chosen kind of tool are switched on.</summary>
    internal TypeOfTools[] typeOfToolsPaint = [];
    internal AnimationPanel[] panel = [];
    internal float _duration = 0.2f;

    private Tween? _panelTween;

    protected override void OnStart()
    {
        foreach (var (rect, start, _) in panel)
            rect.AnchoredPosition = start;
    }

    /// <param name="type">Kind of tool. With <see cref="TypeOfTools.ToolTypes.Default"/> the panels stay away.</param>
    public void ScrollMovement(TypeOfTools.ToolTypes type)
    {
        foreach (var group in typeOfToolsPaint)
            group.Get<Snaping>()?.IsLeaving = group.toolTypes != type;
        _panelTween?.Kill();
        _panelTween = Tweens.Call(_duration * 0.5f, () => ShowOnly(type)).InRealTime().BoundTo(this);
        foreach (var (rect, start, end) in panel)
        {
            Tweens.Kill(rect);
            var away = rect.MoveAnchoredTo(start, _duration);
            if (type != TypeOfTools.ToolTypes.Default)
                away.OnDone(() => rect.MoveAnchoredTo(end, _duration));
        }
    }

    private void ShowOnly(TypeOfTools.ToolTypes type)
    {
        foreach (var group in typeOfToolsPaint)
            group.SceneObject.Active = group.toolTypes == type;
    }
}
