/*
 * Pairs an address with the path where its file is to be stored.
 */
namespace Playhouse.Games.Shapes;

public sealed record DownloadQueueItem(string FileUrl = "", string FilePath = "");
