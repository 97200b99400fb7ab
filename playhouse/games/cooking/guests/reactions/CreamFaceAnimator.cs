/*
 * Finds the first color entry that matches a cream and plays the reaction; a busy guest or an
 * unknown cream changes nothing.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Colors the cream on a guest's face.</summary>
public sealed class CreamFaceAnimator : Component
{
    internal SpriteRenderer _creamFaceSprite = null!;
    internal CommonCharacterAnimator _animator = null!;
    internal CreamColor[] _creamColors = [];

    public void PlayCream(IObjectIdentifier creamId)
    {
        if (_animator.IsBusy() || Array.Find(_creamColors, color => color.CreamId.Compare(creamId.Identifiers)) is not { } cream)
            return;
        // The color is set even if chance then leaves out the reaction.
        _creamFaceSprite.Color = cream.Color;
        _animator.PlayCreamFace();
    }
}
