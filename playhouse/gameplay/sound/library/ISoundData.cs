namespace Playhouse.Gameplay;

public interface ISoundData : ISoundIdentifier
{
    /// <summary>The clip's name in a pack, as <see cref="Content.Sound"/> takes it.</summary>
    string GetAssetReference();
}
