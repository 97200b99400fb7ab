/*
 * Ties the shared rise, sway and pop to the bubble wand's signal.
 */
namespace Playhouse.Games.MagicSchool;

public sealed class MenuTouchableBubble : MenuTouchableFloatingType
{
    protected override ASignal? Wand => Signals.Get<MagicWandEnableBubblesSignal>();
}
