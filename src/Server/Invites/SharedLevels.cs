using System.Net;

namespace Server;

/// <summary>Shows a level that a player has shared: its letters, and which words are found. All of it stands in the link.</summary>
public sealed class SharedLevels : Subject
{
    const int MostLetters = 20, LongestList = 200;
    const char Open = '0';

    public override void Map(Routes routes) => routes.Page("/word/invite", Show);

    static string Show(Call call) => WebPage.Welcome("Which words are in these letters?",
        $"""
        <p class="letters">{WebUtility.HtmlEncode(call.Text("chars", MostLetters))}</p>
        {string.Concat(call.Text("words", LongestList).Split('_').Select(Word))}
        <p>A friend is looking for them. Find the rest in the game:</p>
        """, $"./play --server {call.Server}");

    static string Word(string word) => $"""<div class="word">{string.Concat(word.Select(letter => $"<b>{(letter == Open ? "" : WebUtility.HtmlEncode(letter.ToString()))}</b>"))}</div>""";
}
