namespace Playhouse.Games.ColoringByTask;

/// <summary>Chooses the next paint in the row when one is used up.</summary>
internal sealed class SelectNextButton : Component
{
    /// <summary>The buttons of the present picture. Call <see cref="Setup"/> after a change.</summary>
    internal List<Button> _paintButtons = [];

    private readonly List<Button> _currentPaintButtons = [];
    private int _pressedInstanceId;

    /// <summary>
    /// False once the last paint is used up. That one is chosen again all the same, so whoever hears of it asks here whether a voice or
    /// a hint should follow.
    /// </summary>
    public bool HasPaintsLeft => _currentPaintButtons.Count > 0;

    public void Setup()
    {
        _currentPaintButtons.Clear();
        _currentPaintButtons.AddRange(_paintButtons);
    }

    public void PaintButtonSelected(Transform button) => _pressedInstanceId = button.SceneObject.StableId;

    /// <summary>Takes the chosen button out of the row.</summary>
    public void NextScaleButton()
    {
        var pressed = _currentPaintButtons.FindIndex(button => button.SceneObject.StableId == _pressedInstanceId);
        if (pressed < 0)
            return;
        var next = _currentPaintButtons[(pressed + 1) % _currentPaintButtons.Count];
        _currentPaintButtons.RemoveAt(pressed);
        next.Clicked.Raise();
    }
}
