namespace Playhouse.Games.Boats;

/// <summary>Things of one kind that are placed along the way.</summary>
internal sealed class GenerablObjects
{
    public required Template[] templates { get; init; }

    /// <summary>How many are still to be placed.</summary>
    public int maxCountOnTrack { get; set; } = 1;

    /// <summary>Each template comes before any comes again.</summary>
    public bool isRandomUnique { get; init; }

    public GenerateBool[] _canGenerateOnTrack { get; init; } = [.. ConstantsBoat.Ports.Select(port => new GenerateBool(port, false))];

    /// <summary>It keeps off what reaches up from the ground, and off places where thrown boats come down.</summary>
    public bool NeedsRoom { get; init; }

    /// <summary>The least and greatest distance at which boats come down that it throws. Null if it throws none.</summary>
    public Vector2? Landing { get; init; }

    private URandom? randomUnique;

    /// <summary>Whether no more of them may come.</summary>
    public bool _done => maxCountOnTrack <= 0;

    public void LeaveOut() => maxCountOnTrack = 0;

    public bool IsForbiddenAt(string port) =>
        Array.Exists(_canGenerateOnTrack, allowed => !allowed.state && allowed.name == port);

    public Template Next()
    {
        maxCountOnTrack--;
        return isRandomUnique
            ? templates[(randomUnique ??= new URandom(0, templates.Length - 1)).Next()]
            : Chance.Pick(templates);
    }
}
