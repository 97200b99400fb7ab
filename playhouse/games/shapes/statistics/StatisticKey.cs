namespace Playhouse.Games.Shapes;

/// <summary>What is counted. The file holds the names.</summary>
public enum StatisticKey
{
    Start = 0,
    Rate = 1,
    GoToStore = 2,
    DoNotLike = 3,
    ThirdRating = 4,
    EightRating = 5,
    SixteenRating = 6,
    ExtraGameBestScore = 8,
    Agreement = 9,
    ColorsLevel = 10,
    SizesLevel = 11,
    NamesLevel = 12,
    IsPlayedGame = 13,
}
