/*
 * Pairs a cream's identifiers with the color that CreamFaceAnimator gives the sprite.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

public sealed class CreamColor
{
    internal IdentifiersData _creamIdentifier = new();
    internal Color _color;

    public IdentifiersData CreamId => _creamIdentifier;
    public Color Color => _color;
}
