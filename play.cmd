@echo off
rem Sets up what is missing, then plays. Options go to the game: play --help
setlocal
call "%~dp0scripts\prepare.cmd" || exit /b 1
dotnet build "%~dp0src\Server" -c Release -v quiet -clp:ErrorsOnly || exit /b 1
dotnet build "%~dp0src\Desktop" -c Release -v quiet -clp:ErrorsOnly || exit /b 1
dotnet "%~dp0artifacts\bin\Desktop\release\Desktop.dll" %*
