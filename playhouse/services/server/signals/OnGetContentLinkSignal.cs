namespace Playhouse.Services;

/// <summary>The server has told where content packs lie.</summary>
public sealed class OnGetContentLinkSignal : ASignal<ContentAssetsResponse?>;
