namespace Playhouse.Games.Boats;

/// <summary>What a shoal does.</summary>
public enum FishState
{
    Waiting = 0,
    Following = 1,
    Returning = 2,
    Attaching = 3,
}
