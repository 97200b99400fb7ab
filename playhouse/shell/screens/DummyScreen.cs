namespace Playhouse.Shell;

/// <summary>A screen that only comes and goes.</summary>
public sealed class DummyScreen : BaseScreen;
