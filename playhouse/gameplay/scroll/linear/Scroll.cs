namespace Playhouse.Gameplay;

/// <summary>A row or a column of objects in the world. Its center is the world's origin.</summary>
public class Scroll : BaseScroll
{
    protected override void OnAwake() => ScrollBehaviour = new ScrollBehaviour();

    protected override void OnInitScrollBehaviour() => ScrollBehaviour.SetContentRoot(RootTransform, ContentHolder);
}
