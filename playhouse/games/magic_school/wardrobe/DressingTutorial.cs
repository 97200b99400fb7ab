namespace Playhouse.Games.MagicSchool;

/// <summary>The hand dresses the raccoon in a costume, until the child has put something on by itself, and whenever it asks.</summary>
public sealed class DressingTutorial : DragHints
{
    /// <summary>The row of costumes.</summary>
    internal Transform _scrollBodyCostume = null!;

    public void ShowTutorial(float delay) { }

    public void ShowFinger(Transform objectToMove, Transform positionToMove) => ShowDragHint(objectToMove, positionToMove);

    public void HideTutorial() => HideHint();

    public void ShowTutorialOnTap() => HideTutorial();
}
