using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The panel of elements.</summary>
public sealed class ScrollMenuDragManager : SoleComponent<ScrollMenuDragManager>
{
    internal Transform _handleArrow = null!;
    internal BaseElement[] scrollElements = [];

    public bool canDrag { get; set; } = true;

    public bool canShowPanel { get; set; } = true;

    public bool isAtDownPosition { get; private set; } = true;

    public Transform Handle => _handleArrow;

    protected override void OnWake() => Publish();

    protected override void OnStart() => Signals.Get<MoveScrollPanelUpSignal>().AddListener(MoveScrollPanel);

    protected override void OnDestroy() => Signals.Get<MoveScrollPanelUpSignal>().RemoveListener(MoveScrollPanel);

    public void MoveScrollPanel()
    {
        if (canShowPanel)
            isAtDownPosition = !isAtDownPosition;
    }

    public void SelectElementForTutorial(string uniqueName)
    {
        if (Array.Find(scrollElements, element => element.GetUniqueName() == uniqueName) is not { } element)
            return;
        canDrag = canShowPanel = false;
        Signals.Get<SelectElementForTutorialSignal>().Dispatch(element);
    }
}
