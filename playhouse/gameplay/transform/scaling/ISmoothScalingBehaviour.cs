namespace Playhouse.Gameplay;

/// <summary>Takes its time, and can be stopped on the way.</summary>
public interface ISmoothScalingBehaviour : IScalingBehaviour
{
    void EndScaling();
}
