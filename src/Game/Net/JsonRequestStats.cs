namespace varnholt.net;

/// <param name="duration">Milliseconds.</param>
/// <param name="responseCode">0 when no answer came.</param>
/// <param name="jsonParams">The body as it was sent; null for GET and DELETE.</param>
public readonly record struct JsonRequestStats(string method, string url, double duration, int responseCode, string? jsonParams);
