using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Shows something new to wear.</summary>
public sealed class UnlockedClothScreen : BaseScreen;
