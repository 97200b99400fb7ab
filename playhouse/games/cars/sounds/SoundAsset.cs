namespace Playhouse.Games.Cars;

/// <summary>Rows of clips that several things share.</summary>
public sealed class SoundAsset : Configuration
{
    internal SoundData[] soundData = [];
}
