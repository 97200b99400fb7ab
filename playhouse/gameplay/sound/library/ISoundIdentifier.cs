namespace Playhouse.Gameplay;

/// <summary>Names a sound by its group and its id within it.</summary>
public interface ISoundIdentifier
{
    string GetGroupId();

    string GetSoundId();
}
