using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The color that foods with any of these numbers give.</summary>
public sealed class ObjectColorIdentifier
{
    internal IdentifiersData _identifiersData = new();
    internal Color _color;

    public IdentifiersData IdentifiersData => _identifiersData;
    public Color Color => _color;
}
