namespace Playhouse.Games.Cooking;

/// <summary>Lives in the counter. Asked for a dance, it climbs out of its hatch, and goes back by itself.</summary>
internal sealed class CounterMouse : Component
{
    public static SceneObject Make() => new("CounterMouse", new CounterMouse());

    /// <summary>For a tap, or a finished round.</summary>
    public void Dance() { }
}
