namespace Playhouse.Gameplay;

/// <summary>Lets fingers feel all of its object's picture, and no less than a fingertip. An object with a collider keeps it.</summary>
internal sealed class TouchArea : Component
{
    /// <summary>The least width and height of an area, in units: 120 px in the widest view.</summary>
    public const float Fingertip = 1.34f;

    protected override void OnWake()
    {
        if (Get<Collider>() == null && Get<UiElement>() == null)
            SceneObject.Add(new BoxCollider { IsTrigger = true, LeastSize = Fingertip });
    }
}
