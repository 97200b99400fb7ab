namespace Playhouse.Games.Cars;

/// <summary>Can be stuck on the car anywhere, and pulled off again.</summary>
public sealed class DragableUpgrade : Component
{
    internal string key = "";
    internal string type = "";

    /// <summary>Finds the platform of the garage that is open now.</summary>
    public void SetUp() => throw new NotImplementedException();
}
