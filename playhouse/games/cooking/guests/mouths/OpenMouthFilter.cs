using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Permits while somebody's mouth is open. Guests count it as an interruption to be told to close theirs.</summary>
internal sealed class OpenMouthFilter : Component, IFilterBehaviour
{
    internal SceneObject[] _guests = [];

    public bool IsPermitted() => Array.Exists(_guests, static guest => guest.Get<CommonCharacterAnimator>()!.IsOpenMouth);
}
