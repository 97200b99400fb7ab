namespace Playhouse.Games.Dressing;

/// <summary>Lets a scene ask for a hint by the bus.</summary>
public sealed class DressingTutorialChannel : BaseChannel
{
    public sealed class ShowTutorialSignal : ASignal;
}
