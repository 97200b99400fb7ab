using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Knows what is in a blender's jug, and which juice that makes.</summary>
public sealed class BarContainerVisualization : Component, IContainerVisualization
{
    internal readonly SceneEvent<ColorData> _paintObjects = new();

    private readonly List<IObjectIdentifier> _containers = [];
    private ColorIdentifierData _colorIdentifierData = null!;

    public void SetData(ColorIdentifierData colorIdentifierData) => _colorIdentifierData = colorIdentifierData;

    public void CollectIdentifier(IObjectIdentifier identifier) => _containers.Add(identifier);

    public void ResetVisualization() => _containers.Clear();

    /// <summary>Tells of the juice: a color for each ingredient, in the order in which they went in.</summary>
    public void DispatchJuiceFill() =>
        _paintObjects.Raise(new ColorData([.. _containers.Select(_colorIdentifierData.GetColor)]));
}
