using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Closes a paint pot whose color is used up.</summary>
internal sealed class DeactivationVisualization : Component
{
    internal BounceScaler _bounceScaler = null!;

    /// <summary>What is seen of a closed pot.</summary>
    internal SceneObject _deactivationVisualization = null!;
    internal SceneObject _numberObject = null!;
    internal Button _button = null!;

    /// <summary>What feels the fingers.</summary>
    internal UiElement _raycastImage = null!;

    public IdentifiersData Identifier { get; set; } = new();

    public void SetIdentifier(IdentifiersData identifier) => Identifier = identifier;

    /// <param name="toggle">False closes the pot.</param>
    public void ToggleButton(bool toggle)
    {
        if (!toggle)
            _bounceScaler.SetScale();
        _deactivationVisualization.Active = !toggle;
        _numberObject.Active = toggle;
        _raycastImage.TakesPointers = toggle;
        _button.Enabled = toggle;
    }
}
