using System.Net;

namespace Server;

/// <summary>What people see in the browser who follow a link of the game.</summary>
static class WebPage
{
    /// <summary>For a friend of a player.</summary>
    /// <param name="content">HTML.</param>
    /// <param name="command">Starts the game.</param>
    public static string Welcome(string heading, string content, string command) =>
        Write(heading, $"{content}<p><code>{WebUtility.HtmlEncode(command)}</code></p>");

    /// <param name="content">HTML.</param>
    public static string Write(string heading, string content, string language = "en") => $$"""
        <!doctype html>
        <html lang="{{language}}">
        <meta charset="utf-8">
        <meta name="viewport" content="width=device-width">
        <title>{{WebUtility.HtmlEncode(heading)}}</title>
        <style>
        body { font: 1.3em/1.5 system-ui; max-width: 30em; margin: 15vh auto; padding: 0 1em; text-align: center; color: #1f2a52; background: #fff8ea }
        h2, h2 ~ p { text-align: left } h2 { font-size: 1.1em; margin-bottom: 0 } h2 + p { margin-top: .2em }
        code { background: #ffe7c4; padding: .4em .8em; border-radius: .6em }
        .word { margin: .2em } .word b { display: inline-block; width: 1.6em; height: 1.6em; margin: .1em; vertical-align: top; border-radius: .3em; background: #ffe7c4 }
        .letters { font-size: 1.6em; letter-spacing: .4em; margin-right: -.4em }
        </style>
        <h1>{{WebUtility.HtmlEncode(heading)}}</h1>
        {{content}}
        </html>
        """;
}
