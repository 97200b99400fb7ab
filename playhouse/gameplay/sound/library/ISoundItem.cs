namespace Playhouse.Gameplay;

/// <summary>What a scene hands to a player: one sound, or another one each time.</summary>
public interface ISoundItem
{
    ISoundIdentifier GetIdentifier();
}
