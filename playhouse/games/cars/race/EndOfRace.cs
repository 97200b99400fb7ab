using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>The finish: takes the car over, lets the driver jump out, takes the photo, and leads back to the garage.</summary>
public sealed class EndOfRace : SoleComponent<EndOfRace>
{
    private static readonly PerRun<SceneEvent> _disableComponents = new(() => new());

    /// <summary>The car has crossed the line: whatever acts on it stops.</summary>
    public static event Action DisableComponents { add => _disableComponents.Value.Add(value); remove => _disableComponents.Value.Remove(value); }

    protected override void OnWake() => Publish();

    public void MakePhoto() => throw new NotImplementedException();
}
