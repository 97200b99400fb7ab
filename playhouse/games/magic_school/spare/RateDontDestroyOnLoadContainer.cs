using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Keeps the first object of its kind through all scene changes. Later ones go at once.</summary>
public sealed class RateDontDestroyOnLoadContainer : SoleComponent<RateDontDestroyOnLoadContainer>
{
    protected override void OnWake() => PublishForever();
}
