/*
 * Ties the shared rise, sway and pop to the balloon wand's signal.
 */
namespace Playhouse.Games.MagicSchool;

public sealed class MenuTouchableBalloon : MenuTouchableFloatingType
{
    protected override ASignal? Wand => Signals.Get<MagicWandEnableBalloonsSignal>();
}
