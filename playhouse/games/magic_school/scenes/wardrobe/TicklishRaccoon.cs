namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon can't be carried here, and so doesn't feel fingers by itself.</summary>
internal sealed class TicklishRaccoon : Component
{
    protected override void OnStart() => Gestures.TouchStart.Add(Tickle);

    protected override void OnDestroy() => Gestures.TouchStart.Remove(Tickle);

    private static void Tickle(Gesture gesture)
    {
        if (gesture.Picked is { } picked && picked.Get<DressingDraggableCloth>() == null && picked.GetAbove<HeroInScene>() != null)
            MenuEvents.instance!.HeroSimpleTap.Raise();
    }
}
