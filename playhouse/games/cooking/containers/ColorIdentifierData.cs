using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A cooking task: the color that each food gives to what it is cooked into.</summary>
public sealed class ColorIdentifierData : BaseGameplayData
{
    internal List<ObjectColorIdentifier> _objectColorIdentifiers = [];

    /// <summary>The color of the first entry that shares a number with the food; magenta when there is none.</summary>
    public Color GetColor(IObjectIdentifier identifier) =>
        _objectColorIdentifiers.Find(entry => entry.IdentifiersData.Compare(identifier.Identifiers))?.Color ?? new Color(1, 0, 1);

    public override T GetVisualizationData<T>() => (T)(object)this;
}
