namespace Playhouse.Gameplay;

/// <summary>A wheel of objects. They all stand at its hub and are only turned: each holds its picture out by the wheel's radius.</summary>
public class RoundScroll : BaseScroll
{
    protected override void OnAwake() => ScrollBehaviour = new RoundScrollBehaviour();

    protected override void OnInitScrollBehaviour() => ScrollBehaviour.SetContentRoot(RootTransform, ContentHolder);
}
